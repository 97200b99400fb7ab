/*
 * Directs small pages, plays them and moves fingers over them, to check what the words for
 * carrying, pulling, leading, panning, tapping and beckoning bring about. The constructor writes
 * the pictures that the pages use. A test then calls Play with its directions, which makes the
 * book and opens it in _page; Carry, Read and IsAt work only after that. The seconds that the page
 * is played for decide what has happened by the time a place is checked. Places are given in units
 * of the page and converted with Unit on the way in and out.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>Pages that were directed with the words for fingers, played.</summary>
public sealed class TouchWordTests : IDisposable
{
    /// <summary>
    /// The player's units in one unit of the page: 10.8 of the page's are 29 of the player's, so 1
    /// is about 2.69.
    /// </summary>
    private const float Unit = 29 / 10.8f;

    private readonly BookSources _sources = new();
    private TouchedPage? _page;

    public TouchWordTests()
    {
        foreach (var name in (string[])["bug", "bee", "egg"])
            _sources.Write($"meadow/{name}.svg", BookSources.Drawn("<circle cx=\"50\" cy=\"50\" r=\"50\" fill=\"#f2645a\"/>", 100, 100));
    }

    public void Dispose()
    {
        // Null after the test that only makes a book and never plays it.
        _page?.Dispose();
        _sources.Dispose();
    }

    [Fact]
    public void Things_are_carried_to_their_place_each_on_its_own_even_if_they_move_by_themselves()
    {
        Play(page =>
        {
            var (bug, bee, egg) = (page.Put("bug", at: (-6, 0)).Sway(8, 1), page.Put("bee", at: (-6, 3)), page.Put("egg"));
            page.Carry([bug, bee], to: (4, 0)).Then(page.MoveBy(egg, 1, 0, 0));
            page.Beckon(bug);
        });
        // Dropped about 1.1 from its place, the bug snaps to it. The bee, dropped 2 away, goes
        // back to where it was and the egg stays at 1; dropped 1 away it lands, and the egg moves
        // on to 2.
        Carry(from: (-6, 0), to: (3, 0.5f));
        Carry(from: (-6, 3), to: (4, 2));
        // The bug sways by itself, so where it was carried to is read from "bug-place" and not
        // from the bug.
        IsAt("bug-place", 4, 0);
        IsAt("bee", -6, 3);
        IsAt("egg", 1, 0);
        Carry(from: (-6, 3), to: (4, 1));
        IsAt("bee", 4, 0);
        IsAt("egg", 2, 0);
    }

    [Fact]
    public void A_thing_is_pulled_along_its_path_and_tells_whenever_it_comes_to_the_end()
    {
        Play(page =>
        {
            var (ride, egg) = (page.Place("Ride", at: (-4, -3)), page.Put("egg", at: (5, 0)));
            page.Tap(page.Put("bug", inside: ride));
            page.PullAlong(ride, page.Path("Way", [(-4, -3), (-4, 0), (-4, 3)])).Turning().BothWays()
                .AtTheEnd(page.MoveBy(egg, 1, 0, 0));
        });
        // The path leads straight up, hence the 90 degrees. The end is at 3, so letting go at 1
        // doesn't move the egg.
        Carry(from: (-4, -3), to: (-4, 1));
        Assert.Equal(90, _page!["Ride"].Angle, 1f);
        IsAt("egg", 5, 0);
        Carry(from: (-4, 1), to: (-4, 4));
        // A pull at the end, where the ride already is, is no second arrival: the egg stands at 6
        // after both. The ride has to leave the end before it can tell again.
        Carry(from: (-4, 3), to: (-4, 4));
        IsAt("bug", -4, 3);
        IsAt("egg", 6, 0);
        Carry(from: (-4, 3), to: (-4, 0));
        Carry(from: (-4, 0), to: (-4, 4));
        IsAt("egg", 7, 0);
    }

    [Fact]
    public void A_thing_goes_where_it_is_led_over_a_wide_page_and_the_paper_stays_on_the_screen()
    {
        Play(page =>
        {
            page.ReadAloud();
            var (bug, egg, bee) = (page.Put("bug"), page.Put("egg", at: (5, 0)), page.Put("bee", at: (0, 3)));
            var sea = page.TapZone("Sea", at: (0, 0), width: 38.4f, height: 10.8f);
            page.Lead(bug, over: sea, speed: 4);
            page.Pan(sea);
            page.WhenMeets(bug, egg, page.MoveBy(bee, 1, 0, 0));
        });
        Assert.True(_page!["bug"].World.XAxis.X > 0);
        // The bug faces right at first and is turned to the left by going there.
        _page.Tap(new Vector2(-2, 0) * Unit);
        _page.Play(0.6f);
        Assert.True(_page["bug"].World.XAxis.X < 0);
        // On the egg, which feels no fingers.
        _page.Tap(new Vector2(5, 0) * Unit);
        // From -2 to 5 it is 7 units, which a speed of 4 covers within these 2 seconds.
        _page.Play(2);
        IsAt("bug", 5, 0);
        IsAt("bee", 1, 3);
        // Dragging 9 to the left takes the view 9 to the right, within the 9.6 that a sea of 38.4
        // leaves on either side of a screen of 19.2. The paper goes along with the view.
        Carry(from: (9, 2), to: (0, 2));
        IsAt("Paper", 9, 0);
    }

    [Fact]
    public void Who_keeps_tapping_in_vain_is_shown_what_to_do_until_it_is_done()
    {
        Play(page =>
        {
            var (bug, egg) = (page.Put("bug", at: (-6, 0)), page.Put("egg"));
            page.Tap(bug);
            page.Carry(bug, to: (4, 0));
            page.Beckon(bug, after: 2.5f, by: page.MoveBy(egg, 1, 0, 0));
        });
        // The taps are a second apart, so there is no rest as long as the 2.5 seconds of the
        // beckoning. Still the egg moves, during the fifth second.
        for (var second = 0; second < 6; second++)
        {
            IsAt("egg", second < 5 ? 0 : 1, 0);
            _page!.Tap(new Vector2(-6, 0) * Unit);
            _page.Play(1);
        }
        Carry(from: (-6, 0), to: (4, 0));
        var shown = _page!["egg"].Position;
        // Long enough for the beckoning to move the egg again, had carrying the bug not ended it.
        _page.Play(6);
        Assert.Equal(shown, _page["egg"].Position);
    }

    [Fact]
    public void Of_passages_that_are_alone_one_is_under_way_at_a_time()
    {
        Play(page =>
        {
            var (bug, bee) = (page.Put("bug"), page.Put("bee", at: (0, 3)));
            var (first, second) = (Alone(bug), Alone(bee));
            // A passage takes 1.5 seconds. At 1 both are due and the first one named wins, until
            // 2.5; the second is refused then and again at 1.5, and isn't made up for later. At
            // 3.5 the second is named first, so it wins and the other is refused.
            page.Wait(1).Then(first, second);
            page.Wait(1.5f).Then(second);
            page.Wait(3.5f).Then(second, first);

            Chain Alone(Thing thing) => page.OneByOne(page.MoveBy(thing, 1, 0, 0.5f), page.Wait(1)).Alone();
        });
        _page!.Play(3);
        IsAt("bug", 1, 0);
        IsAt("bee", 0, 3);
        _page.Play(2);
        IsAt("bug", 1, 0);
        IsAt("bee", 1, 3);
    }

    /// <summary>
    /// Four touches 0.6 seconds apart move the egg there and back twice, to 0. At 0.2 apart they
    /// leave it at 1, as a single touch would.
    /// </summary>
    [Theory]
    [InlineData(0.2f, 1)]
    [InlineData(0.6f, 0)]
    public void Only_a_touch_that_comes_later_toggles_back(float pause, float x)
    {
        Play(page =>
        {
            var (bug, egg) = (page.Put("bug", at: (-6, 0)), page.Put("egg"));
            page.Tap(bug).With(page.Toggle(page.MoveBy(egg, 1, 0, 0), page.MoveBy(egg, -1, 0, 0)));
        });
        for (var touch = 0; touch < 4; touch++)
        {
            _page!.Tap(new Vector2(-6, 0) * Unit);
            _page.Play(pause);
        }
        IsAt("egg", x, 0);
    }

    [Theory]
    [InlineData("a wait")]
    [InlineData("a motion")]
    [InlineData("taps")]
    public void What_is_alone_and_due_while_the_text_is_read_comes_once_after_it(string dueBy)
    {
        Play(page =>
        {
            page.ReadAloud();
            var (bug, bee, egg) = (page.Put("bug"), page.Put("bee", at: (0, 3)), page.Put("egg", at: (-6, 3)));
            var hand = page.OneByOne(page.MoveBy(bee, 1, 0, 0.3f)).Alone().Then(page.MoveBy(egg, 1, 0, 0));
            // The cast gives the arms a common type, which a discard can't supply.
            _ = dueBy switch
            {
                "a wait" => page.Wait(1).Then(hand),
                "a motion" => page.MoveBy(bug, 1, 0, 1).Then(hand),
                _ => (Cue)page.Tap(bug).Then(hand),
            };
        });
        Read(seconds: 4);
        for (var touch = 0; touch < 6 && dueBy == "taps"; touch++)
        {
            _page!.Tap(default);
            _page.Play(0.4f);
        }
        // Either way 3.8 of the 4 seconds of text have passed, as six taps of 0.4 make 2.4 and 1.4
        // follow. The bee must still be in its place, and afterwards it moves by 1 only, even
        // after six taps.
        _page!.Play(dueBy == "taps" ? 1.4f : 3.8f);
        IsAt("bee", 0, 3);
        _page.Play(5);
        IsAt("bee", 1, 3);
        IsAt("egg", -5, 3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stroke_turns_only_pages_on_which_nothing_is_dragged(bool isCarried)
    {
        var book = _sources.Make(new Meadow(page =>
        {
            page.TurnBySwipe();
            var bug = page.Put("bug");
            _ = isCarried ? page.Carry(bug, to: (0, 0)) : (Cue)page.Tap(bug);
        }));
        // Looks at the made record without playing it: the action of the type Swipe must be
        // missing as soon as something on the page is carried.
        var kinds = book.GetTables("scenes").Single().GetTables("actions").Select(action => action["type"]);
        Assert.Equal(!isCarried, kinds.Contains("Swipe"));
    }

    private void Play(Action<Page> direct) => _page = new TouchedPage(_sources.Make(new Meadow(direct)));

    /// <summary>Begins the text, whose voice isn't there.</summary>
    private void Read(int seconds)
    {
        var reading = _page!.Book.Player.CurrentScene!.allSceneActions.OfType<KaraokeAction>().Single();
        // Silence with as many samples as the mixer plays in that time, so the text lasts for just
        // the seconds asked for.
        reading.targetNode!.audioComponent!.audioSource!.Clip = SoundClip.FromSamples("voice", new float[seconds * Mixer.Rate]);
        reading.Start();
    }

    private void Carry(Vector2 from, Vector2 to)
    {
        _page!.Carry(from * Unit, to * Unit);
        // The finger rests before it lets go, and then the thing gets time to snap to its place or
        // go back.
        _page.Play(0.3f);
        _page.Release();
        _page.Play(0.6f);
    }

    private void IsAt(string thing, float x, float y)
    {
        // The cast drops the depth; the place may be off by less than 0.15 of a unit.
        var place = (Vector2)_page![thing].Position / Unit;
        Assert.True(Vector2.Distance(place, (x, y)) < 0.15f, $"\"{thing}\" is at {place}");
    }
}
