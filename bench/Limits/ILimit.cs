namespace Bench.Limits;

/// <summary>Something that must stay below a figure.</summary>
internal interface ILimit
{
    string Name { get; }

    double Max { get; }

    string Unit { get; }

    double Measure();
}
