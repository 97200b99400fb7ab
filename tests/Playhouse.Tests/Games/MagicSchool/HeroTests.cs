using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>The base of the raccoon's tests: the school with all of its rooms, of which only the hall is furnished.</summary>
public abstract class HeroTests : GameTests
{
    private const string School = "School";

    private protected static HeroDrag Drag => Scenes.Find<HeroDrag>(Search.All)!;

    private protected static Transform Hero => Drag.Transform;

    /// <summary>The pixel at which a finger takes the raccoon.</summary>
    private protected static Vector2 Belly => At(Hero.Position + (0, 1.5f)).OnScreen();

    private protected static MSScenesManager Rooms => MSScenesManager.instance!;

    private protected static Bounds Floor => Ground.instance!.Collider.WorldBounds;

    private protected void OpenSchool(bool isFirstVisit = false)
    {
        Running.Start("Room A");
        Scenes.Register<FurnishedSchool>(School);
        GameDataPrefs.HasShownStartScene = !isFirstVisit;
        Running.JumpTo(School);
        PlayUntil(() => Rooms.CurrentSceneName == SceneName.Menu && !Rooms.IsLoading);
        Running.Play(0.2f);
    }

    private protected void Visit(SceneName room)
    {
        Rooms.LoadScene(room);
        PlayUntil(() => Rooms.CurrentSceneName == room && !Rooms.IsLoading);
        Running.Play(1.2f);
    }

    private sealed class FurnishedSchool : SchoolScene
    {
        protected override IReadOnlyList<string> Packs => [MagicSchoolGame.Pack, "shared"];

        protected override SceneReference[] Rooms =>
        [
            base.Rooms[0],
            Empty(SceneName.Dressing),
            Empty(SceneName.Potions),
        ];

        private static SceneReference Empty(SceneName room) => new(room, new Template($"{room}", () => new SceneObject($"{room}")));
    }
}
