namespace Bench.Walks;

/// <summary>What a <see cref="Walk"/> tells beside its scene changes.</summary>
internal enum WalkReport
{
    Memory,
    Frames,
}
