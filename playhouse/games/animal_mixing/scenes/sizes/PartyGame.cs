using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

internal sealed class PartyGame() : AnimalGame("Party", AnimalGames.SizesScene)
{
    protected override (SpeechType Type, string[] Clips)[] Lines => [];

    protected override void Build(SceneObject root) => root.AddCelebration(at: (6.8f, -2.6f));
}
