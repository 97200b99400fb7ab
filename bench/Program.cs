/*
 * Picks a check by the first argument and turns its outcome into the exit code: 0 if it holds, 1
 * if not, 2 for arguments that make no sense. Anything unknown goes to the benchmark library.
 */
using System.Globalization;
using Bench.Limits;
using Bench.Walks;
using BenchmarkDotNet.Running;

try
{
    return Holds(args) ? 0 : 1;
}
catch (ArgumentException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}

static bool Holds(string[] args)
{
    CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
    // The bare "limits" must stay above the one with names, which would match it too. Its single &
    // runs the walk even after a limit has failed.
    return args switch
    {
        ["limits"] => LimitCheck.AllHold() & Walk.Holds(WalkReport.Memory, []),
        ["limit", .. var words] => LimitCheck.AllHold(string.Join(' ', words)),
        ["limits", .. var names] => Walk.Holds(WalkReport.Memory, names),
        ["walk", .. var names] => Walk.Holds(WalkReport.Frames, names),
        [Walk.Argument, var report, .. var keys] => Walk.HoldsHere(Enum.Parse<WalkReport>(report), keys),
        [FirstFrame.Argument] => FirstFrame.Print(),
        _ => RunBenchmarks(args),
    };
}

// On its own, so that a measured process never loads that library.
static bool RunBenchmarks(string[] args) =>
    !BenchmarkSwitcher.FromAssembly(typeof(LimitCheck).Assembly).Run(args).Any(summary => summary.HasCriticalValidationErrors);
