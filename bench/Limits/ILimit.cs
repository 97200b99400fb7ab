namespace Bench.Limits;

/// <summary>Something that must stay below a figure.</summary>
internal interface ILimit
{
    string Name { get; }

    double Max { get; }

    string Unit { get; }

    /// <summary>The best of so many measurements counts: what else the machine does only slows.</summary>
    int Rounds => 5;

    double Measure();
}
