namespace Stage;

/// <summary>What of a part an animator holds at the moment. The rest is free for tweens, physics and code.</summary>
[Flags]
internal enum PoseGroups : byte
{
    None = 0,
    Place = 1,
    Turn = 2,
    Size = 4,
    Color = 8,
}
