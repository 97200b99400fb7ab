/*
 * Checks the hints of the coloring game: a zone that blinks, a hand led to a zone or to a way to
 * play, and the condition under which a hint is shown. The tests call the components directly and
 * let the host run time where a blink has to advance. Choosing a paint and showing a hint are
 * separate calls, so their order matters. The zone tests share one holder of free zones, which
 * AddPicture must fill before its zones are read.
 */
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class ColoringHintTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly FreeColoringZonesHolder _free = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Factor 0 keeps the color, and 0.5 takes black halfway to white, from 0 to about 0x80. The
    /// near-white lies inside the color range and gets the alternative color unlightened; lightened
    /// by half, its green would be about 0xc3 instead of 0x88.
    /// </summary>
    [Theory]
    [InlineData("#2060c0", "#2060c0", 0)]
    [InlineData("#000000", "#808080", 0.5f)]
    [InlineData("#fff8f0", "#ff8800", 0.5f)]
    public void A_zone_blinks_in_a_color_that_is_seen_on_white(string color, string blink, float lightened)
    {
        var hint = new ColoringZoneBlink
        {
            _coloringZone = new ColoringZone { ZoneColor = Color.Parse(color) },
            _colorRange = new ColorRange(Color.Parse("#f0f0f0"), Color.White),
            _blinkAlternativeColor = Color.Parse("#ff8800"),
            _interpolationFactor = lightened,
        };
        Assert.Equal(Color.Parse(blink).R, hint.GetBlinkColor().R, 0.01f);
        Assert.Equal(Color.Parse(blink).G, hint.GetBlinkColor().G, 0.01f);
    }

    [Fact]
    public void One_free_zone_of_the_chosen_paint_blinks_until_it_is_painted_or_another_one_does()
    {
        AddPicture("red1 blue1 blue2");
        _free.ColoringZones.ForEach(zone => zone.ZoneTransform.SceneObject.Add(new ColoringZoneBlink { _coloringZone = zone }));
        var hint = _host.Root.Add(new HintBlink
        {
            _freeColoringZones = _free,
            _sequenceData = new SequenceData { _duration = 0.5f, _loopsCount = -1, _loopingType = Loop.BackAndForth },
        });
        hint.Setup();
        // No paint has been chosen yet, so no zone may light up.
        hint.EnableBlink();
        AssertBlinking("---");

        hint.PaintButtonPressed(SmallPicture.NumberOf("red"));
        hint.EnableBlink();
        AssertBlinking("+--");
        // A new choice alone does not move a running blink; red goes on until EnableBlink is
        // called again.
        hint.PaintButtonPressed(SmallPicture.NumberOf("blue"));
        AssertBlinking("+--");
        hint.EnableBlink();
        // The repeated call must stay with blue1 and not move on to blue2.
        hint.EnableBlink();
        AssertBlinking("-+-");

        var painted = (ColoringZone)_free.ColoringZones[1];
        painted.DrawZone();
        _free.ZonePressed(painted.SceneObject.StableId);
        // The painted zone has now left the free list, so the next pattern has two signs, for red1
        // and blue2.
        _free.ZonePainted();
        hint.EnableBlink();
        AssertBlinking("-+");
        // The blink that ran on this zone must not leave its own color over the paint.
        Assert.Equal(painted.ZoneColor, painted.SpriteRenderers[0].Color);
        hint.StopBlink();
        hint.StopBlink();
        AssertBlinking("--");

        void AssertBlinking(string zones)
        {
            // A sweep lasts 0.5 s, so 0.3 s after a start the color is away from white.
            _host.Play(0.3f);
            var seen = _free.ColoringZones.Select(zone => zone.SpriteRenderers[0].Color == Color.White ? '-' : '+');
            Assert.Equal(zones, string.Concat(seen));
        }
    }

    [Fact]
    public void The_hand_is_led_to_a_free_zone_of_the_chosen_paint()
    {
        AddPicture("red1 blue1");
        _free.ColoringZones[1].ZoneExerciseTransform.Position = (4, 2, 3);
        var finger = _host.Root.Add("Finger").Transform;
        var hint = _host.Root.Add(new FingerGameplayPositionSetter
        {
            _finger = finger,
            _freeColoringZones = _free,
            _offset = (0.5f, -1, 7),
        });
        hint.SetFingerPosition();
        // Without a chosen paint the hand stays where it was.
        Assert.Equal(Vector3.Zero, finger.Position);
        hint.PaintButtonPressed(SmallPicture.NumberOf("blue"));
        hint.SetFingerPosition();
        // The sum is 4 + 0.5 and 2 - 1, while the depths 3 and 7 are dropped and z stays 0.
        Assert.Equal(new Vector3(4.5f, 1, 0), finger.Position);
    }

    [Fact]
    public void The_hand_is_led_to_one_way_to_play_after_the_other()
    {
        var finger = _host.Root.Add("Finger").Transform;
        var hint = _host.Root.Add(new FingerStrategyHint { _finger = finger, _randomizer = new SequencedValueRandomizer() });
        hint._transforms = [_host.Root.Add("Numbers", at: (1, 2)).Transform, _host.Root.Add("Letters", at: (4, 2)).Transform];
        // The targets stand at x 1 and 4, the hand 0.3 to their left, and after the last target
        // comes the first again.
        foreach (var x in (float[])[0.7f, 3.7f, 0.7f])
        {
            hint.SetNextPosition();
            Assert.Equal(new Vector3(x, 2, 0), finger.Position);
        }
    }

    [Fact]
    public void Each_way_to_play_is_shown_until_the_child_has_seen_it()
    {
        _host.Root.Add("Saved", new AutoPrefsProxy());
        var seen = new PrefsFilter();
        var isOn = new DefaultFilter();
        var names = new HintStrategyPrefsSetter { _strategies = Ways.Make(2), _prefsFilter = seen };
        var hint = new StartFingerHint { _tutorialStatus = seen, _activeStatus = isOn };
        var shown = 0;
        hint._tutorialComplete.Add(() => shown++);

        Assert.Equal(1, ShownFor(0));
        isOn.SetState(false);
        Assert.Equal(0, ShownFor(0));
        isOn.SetState(true);
        // This marks strategy 0 as seen, because ShownFor(0) was the last to set the name of the
        // filter.
        seen.SetCondition(true);
        Assert.Equal((0, 1, 0), (ShownFor(0), ShownFor(1), ShownFor(99)));

        // The strategy is saved before the filter is renamed, and both come before the press that
        // reads the filter.
        int ShownFor(int strategy)
        {
            shown = 0;
            PrefsKeyData.Strategy.Save(strategy);
            names.SetPrefsNameByKey();
            hint.PaintButtonPressed([1]);
            return shown;
        }
    }

    private void AddPicture(string zones) => _free.Setup(_host.Root.Add(SmallPicture.Make(zones)).Get<ColoringZonesContainer>()!);
}
