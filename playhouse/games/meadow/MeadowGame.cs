using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Meadow;

/// <summary>The raccoon waits on the meadow until its school is built.</summary>
internal static class MeadowGame
{
    public static GameModule Module => new()
    {
        Islands = [new(GamesType.MagicSchool, Scene: "Meadow", Pack: "meadow")],
        Packs = ["meadow"],
        Scenes = [GameScene.Of<MeadowScene>("Meadow")],
    };
}
