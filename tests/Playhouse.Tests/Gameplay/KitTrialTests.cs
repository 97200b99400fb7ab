using Director;
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Tests.Gameplay;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class KitTrialTests
{
    [Fact]
    public void A_game_of_the_kit_alone_is_won_by_doing_as_the_hand_does_and_played_again()
    {
        using var show = new Show("KitTrial");
        var (hand, celebration) = (Scenes.Find<HintHand>()!, Scenes.Find<Celebration>()!);
        Assert.Null(Scenes.Find<HomeButton>());

        foreach (var drags in (bool[])[false, true, true, false])
            Imitate(drags, pause: 2);
        Assert.True(celebration.IsShown);
        Assert.True(Scenes.Find<Narrator>()!.IsSpeaking);
        Assert.True(celebration._party.Get<SoundSource>()!.IsPlaying);
        show.PlayUntil(static () => Scenes.Find("Confetti") is { } confetti && confetti.GetBelow<ParticleEmitter>()!.Count > 0);
        show.PlayUntil(() => !Scenes.Find<Narrator>()!.IsSpeaking);
        show.Play(0.6f);
        Assert.Equal(1630, ((Place)"Replay").OnScreen().X, 1f);
        show.Tap("Replay");
        Assert.False(celebration.IsShown);

        Imitate(drags: false, pause: 6);
        Assert.Empty(show.Errors);

        void Imitate(bool drags, float pause)
        {
            show.Play(pause - 0.5f);
            Assert.Equal(0, hand.Alpha);
            show.PlayUntil(() => IsDown(hand), seconds: 1.2f);
            var from = new Place(hand.Position);
            if (!drags)
            {
                show.Tap(from);
                return;
            }
            var thing = ThingAt(from);
            show.PlayUntil(() => !IsDown(hand));
            show.Drag(thing, new Place(hand.Position));
        }
    }

    private static bool IsDown(HintHand hand) => hand.Alpha == 1 && hand.fingerSprite.Shown("hand") == "hand.down";

    /// <summary>Names the thing, which stays findable when the camera moves on.</summary>
    private static Place ThingAt(Place place)
    {
        var hits = new List<PointerHit>();
        Pointers.FindAll(place.Point, hits);
        return hits[0].Object.Name;
    }
}
