namespace Stage;

/// <summary>A clip with its parts found in one figure.</summary>
internal sealed class BoundClip(Clip clip, BoundNumber[] numbers, (ChoiceTrack Track, Choice Choice)[] choices)
{
    public Clip Clip => clip;
    public BoundNumber[] Numbers => numbers;
    public (ChoiceTrack Track, Choice Choice)[] Choices => choices;
}
