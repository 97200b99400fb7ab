using Bench;
using Bench.Limits;
using BenchmarkDotNet.Running;

switch (args)
{
    case ["limits"]:
        return LimitCheck.Run();
    case [Walk.Argument]:
        return Walk.Run();
    case [FirstFrame.Argument]:
        FirstFrame.Print();
        return 0;
    default:
        BenchmarkSwitcher.FromAssembly(typeof(LimitCheck).Assembly).Run(args);
        return 0;
}
