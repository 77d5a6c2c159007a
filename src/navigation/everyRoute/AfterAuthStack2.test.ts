/*
 * Runs the shared route test with this file's own path as its only input.
 */
import {testRouteGroup} from '@/testing/testRouteGroup'

testRouteGroup(__filename)
