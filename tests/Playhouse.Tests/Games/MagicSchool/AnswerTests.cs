using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Each element is fed to the raccoon as a child does it, and everything is as before when the answer is over.</summary>
public sealed class AnswerTests : HallTests
{
    private static readonly string[] _faces = ["lids", "mouth"];

    public static TheoryData<string> Elements => [.. PanelElements.Make().Select(element => element.GetUniqueName())];

    private static Transform Hero => HeroInScene.instance!.Transform;

    private static ScrollMenuDragManager Panel => ScrollMenuDragManager.instance!;

    private static bool IsPanelOpen => !Panel.isAtDownPosition;

    [Theory]
    [MemberData(nameof(Elements))]
    public void After_each_answer_all_can_be_touched_again_and_nothing_of_it_stays(string element)
    {
        OpenHall(element);
        GameDataPrefs.HasShownElementHint = true;
        Running.Play(0.5f);
        var (body, magic) = (Seen(Hero), Seen(Scenes.Find("Magic")!.Transform));
        var isOver = false;
        Signals.Get<HeroAnimationEndSignal>().AddListener(() => isOver = true);

        Running.Tap("Handle");
        Running.Play(0.5f);
        Running.Tap(element);
        Running.Play(2);
        Running.Tap(At(Hero.Position + (0, 1.5f)));
        Assert.Equal(0, GameDataPrefs.GetElementCountByUniqueName(element));
        Assert.False(isOver);
        PlayUntil(() => isOver, seconds: element.StartsWith("MagicWand") ? 16 : 7);
        Running.Play(3);

        Assert.Equal(body, Seen(Hero));
        Assert.Equal(magic, Seen(Scenes.Find("Magic")!.Transform));
        AssertAllAnswers();
        AssertNothingFailed();
    }

    private void AssertAllAnswers()
    {
        Assert.DoesNotContain(Scenes.FindAll<MainMenuDoorsInvoker>(), door => !door.Get<Collider>()!.Enabled);
        foreach (var opener in (string[])["Handle", Scenes.Find<Cupboard>()!.SceneObject.Name])
        {
            Running.Tap(opener);
            Running.Play(0.5f);
            Assert.True(IsPanelOpen, $"{opener} doesn't open the panel");
            Running.Tap("Handle");
            Running.Play(0.5f);
        }
        var x = CameraX;
        Running.Drag((1200, 900), (700, 900));
        Assert.True(CameraX > x + 2, "The hall doesn't pan");

        var place = Hero.Position;
        Running.Carry(At(place + (0, 1.5f)), At(place + (-3, 2.5f)));
        Running.Play(0.5f);
        Assert.True(Hero.Position.X < place.X - 1, "The raccoon can't be carried");
        Running.Release();
    }

    /// <summary>What is seen below it, and in which colors. Its face changes by itself.</summary>
    private static string Seen(Transform whole) => string.Join('\n', whole.SceneObject.GetAllBelow<Renderer>()
        .Where(part => part is not ParticleEmitter { Particles.Length: 0 } && !_faces.Any(part.SceneObject.Path.Contains))
        .Select(part => (part.SceneObject.Path, part.Color)));
}
