using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

public sealed class JuiceRoomTests : GameTests
{
    private static Pantry Pantry => Scenes.Find<Pantry>()!;

    private static Glass Glass => Scenes.Find<GlassStand>()!.Glass;

    [Fact]
    public void Three_taps_make_a_juice_and_serve_it()
    {
        EnterRoom();
        Running.Tap(At(Pantry.Pick().Transform.Position));
        Running.Play(0.7f);
        Running.Tap(At(Pantry.Pick().Transform.Position));
        Running.Play(0.7f);
        var b = Scenes.Find<Blender>()!;
        Assert.Equal((true, true, true), (b._hasFood.IsPermitted(), b._mayBegin[0].IsPermitted(), b._mayBegin[1].IsPermitted()));
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull);
    }

    private void EnterRoom()
    {
        Open("Cooking");
        Running.Tap("trolley-juice");
        PlayUntil(() => Scenes.Find<GlassStand>()?.HasGlass == true);
        Running.Play(0.5f);
    }
}
