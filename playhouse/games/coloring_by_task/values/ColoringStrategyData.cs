using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>One way to play: what the paints show, and what the zones show for it.</summary>
internal sealed class ColoringStrategyData(
    IdentifiersData identifier, IExerciseStrategy exerciseStrategy, PaintColorButtonStartValueOccurenceData startValues)
{
    public IdentifiersData ExerciseStrategyIdentifier { get; } = identifier;

    public IExerciseStrategy ExerciseStrategy { get; } = exerciseStrategy;

    public PaintColorButtonStartValueOccurenceData StartValueOccurenceData { get; } = startValues;
}
