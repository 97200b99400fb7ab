/*
 * Plays two scenes made of tweens in a window and taps their cards. Each test lets the scene
 * settle, taps, and then checks places and the list of tweens, so that a tween left behind is
 * noticed. It shares a collection with the other window tests, which keeps xUnit from running them
 * side by side.
 */
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

[Collection(nameof(MeadowTests))]
public sealed class TweenTrialTests
{
    [Fact]
    public void A_tapped_card_swings_and_its_toy_rides_anew()
    {
        using var show = new Show("EasesTrial");
        var card = Scenes.Find("easeOutBounce")!;
        show.Play(1.5f);
        show.Tap((1511, 650));
        Assert.NotEqual(0, card.Transform.Angle);
        Assert.True(card.Child("Toy")!.Transform.LocalPosition.X < 0);
        show.Play(1.5f);
        TweenUI.GetTweens(out var count);
        // A tween left over from the tap would raise the count above 66.
        Assert.Equal((0, 2 * 33), (card.Transform.Angle, count));
        Assert.Empty(show.Errors);
    }

    [Fact]
    public void The_line_closes_up_takes_a_new_picture_and_rests_through_the_night()
    {
        using var show = new Show("GlideTrial");
        // Looks the card up anew at each call and throws if it is gone.
        float XOf(string card) => Scenes.Find(card)!.Transform.Position.X;
        show.Play(1.5f);
        show.Tap("mirror");
        show.Tap("ball");
        show.Play(1);
        Assert.NotNull(Scenes.Find("Glass"));
        Assert.Null(Scenes.Find("ball"));
        Assert.Equal(1.3f, XOf("banana"), 0.01f);

        show.Tap("plus");
        show.Tap("moon");
        show.Tap("plus");
        show.Play(3);
        Assert.Equal(0, XOf("banana"), 0.01f);
        Assert.Null(Scenes.Find("Cover"));
        // Slots without a tween are null, so this says that nothing is running any more.
        Assert.All(TweenUI.GetTweens(out _), Assert.Null);
        Assert.Empty(show.Errors);
    }
}
