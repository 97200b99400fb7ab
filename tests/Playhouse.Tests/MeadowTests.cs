using Director;
using Playhouse.Games.Meadow;

namespace Playhouse.Tests;

public sealed class MeadowTests : IDisposable
{
    private readonly Show _show = new();

    public void Dispose() => _show.Dispose();

    [Fact]
    public void The_raccoon_waves_and_falls_back_to_the_grass()
    {
        var raccoon = Scenes.Find("Raccoon")!;
        var ground = raccoon.Transform.Position;

        _show.Tap("Raccoon");
        Assert.True(raccoon.Get<Animator>()!.IsIn("wave"));

        _show.Press("Raccoon");
        _show.Move((500, 900));
        _show.Wait(0.5f);
        Assert.True(raccoon.Transform.Position.Y > 1);

        _show.Release();
        _show.Wait(3);
        Assert.Equal(ground.Y, raccoon.Transform.Position.Y);
        Assert.True(raccoon.Transform.Position.X < -3);
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void A_second_finger_does_not_take_the_raccoon_from_the_first()
    {
        var raccoon = Scenes.Find("Raccoon")!.Transform;
        _show.Press("Raccoon");
        _show.Move((500, 900));
        _show.Wait(0.5f);
        var held = raccoon.Position;

        _show.Press("Raccoon", finger: 1);
        _show.Move((1500, 500), finger: 1);
        _show.Wait(0.5f);
        Assert.Equal(held.X, raccoon.Position.X, 0.1f);
        _show.Release(finger: 1);
        _show.Wait(0.5f);
        Assert.Equal(held.Y, raccoon.Position.Y, 0.1f);
    }

    [Fact]
    public void The_eyes_follow_the_pointer()
    {
        var pupil = Scenes.Find("Raccoon")!.Get<Figure>()!.Part("pupil-left").Transform;
        _show.Move((0, 540));
        _show.Wait(1);
        var left = pupil.LocalPosition.X;
        _show.Move((1900, 540));
        _show.Wait(1);
        Assert.True(pupil.LocalPosition.X > left + 0.1f);
    }

    [Fact]
    public void Everything_that_lives_here_answers_a_tap()
    {
        foreach (var thing in Scenes.FindAll<Tickles>())
        {
            _show.Tap(thing.SceneObject.Name);
            Assert.True(thing.Get<ClipPlayer>()!.IsPlaying, $"{thing} didn't answer");
        }
    }
}
