using Xunit.Sdk;
using Xunit.v3;

// Each test has a host of its own.
[assembly: Parallelization(Mode = ParallelMode.All)]
