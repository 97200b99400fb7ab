namespace Playhouse.Core;

/// <summary>What the lower five bits of a special value's first byte mean. Those below are distances of earlier strings.</summary>
internal static class CborSpecial
{
    public const int False = 20;
    public const int True = 21;
    public const int Null = 22;
    public const int DistanceFollows = 24;
    public const int Half = 25;
    public const int Float = 26;
    public const int Double = 27;
}
