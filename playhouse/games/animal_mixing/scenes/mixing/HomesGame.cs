using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

internal sealed class HomesGame() : AnimalGame("Homes", AnimalGames.MixingScene)
{
    protected override (SpeechType Type, string[] Clips)[] Lines => [];

    protected override void Build(SceneObject root) => root.AddCelebration(at: (6.8f, -2.6f));
}
