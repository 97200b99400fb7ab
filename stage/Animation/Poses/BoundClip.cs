namespace Stage;

/// <summary>A clip with its parts found in one figure.</summary>
internal sealed class BoundClip(Clip clip, BoundNumber[] numbers, (DiscreteTrack Track, DiscreteProperty Property)[] properties)
{
    public Clip Clip => clip;
    public BoundNumber[] Numbers => numbers;
    public (DiscreteTrack Track, DiscreteProperty Property)[] Properties => properties;
}
