/*
 * Plays the scene ToysTrial in a window and drags its toys towards or past the edges, with two
 * fingers at once for the car and the lift. After two seconds to settle, each toy has to rest at a
 * fixed place inside the picture.
 */
using Director;

namespace Playhouse.Tests.Gameplay;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class ToysTrialTests
{
    [Fact]
    public void Toys_go_their_own_ways_and_none_leaves_the_picture()
    {
        using var show = new Show("ToysTrial");

        show.Press("Car", finger: 1);
        show.Press("Lift", finger: 2);
        show.Move((1919, 1079), finger: 1);
        show.Move((0, 1079), finger: 2);
        show.Release(finger: 1);
        show.Release(finger: 2);
        show.Press("Ball");
        show.Move((0, 1079));
        show.Play(0.1f);
        show.Release();
        show.Drag("Pink balloon", (0, 0));
        show.Play(2);

        AssertAt("Car", (7.2f, -3.2f));
        // The finger went to the left edge, but the lift is still at 7 and has only changed its
        // height.
        AssertAt("Lift", (7, 3.55f));
        AssertAt("Ball", (-8.8f, -2.3f));
        AssertAt("Pink balloon", (-8.6f, -3.7f));

        show.Tap("Language");
        var title = Scenes.Find("Words")!.Get<Label>()!;
        Assert.Equal("Spiel mit uns!", title.Text);
        // The title must be bent again after its words were exchanged.
        Assert.True(title.Letters[0].Angle > 5);
        Assert.Empty(show.Errors);
    }

    private static void AssertAt(string toy, Vector2 place) =>
        Assert.InRange(Vector2.Distance(place, Scenes.Find(toy)!.Transform.Position), 0, 0.001f);
}
