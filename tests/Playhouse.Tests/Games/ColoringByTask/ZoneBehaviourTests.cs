/*
 * Checks three helpers around the zones of a picture: one fades the value on a painted zone, one
 * switches the colliders of the zones, and one changes the alpha of decoration on signals from the
 * GameplayChannel. The first two get their zones through SetColoringZone and act on what was set
 * last. Time is played by the host, so a fade can be looked at halfway and after its end.
 */
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class ZoneBehaviourTests : IDisposable
{
    private static readonly Color _blue = Color.Parse("#2060c0");

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Only_the_value_on_the_painted_zone_fades()
    {
        var picture = AddPicture("red1 red2 blue1");
        var hider = _host.Root.Add(new TextHider { _duration = 0.5f });
        // Without a picture, and later without a chosen zone, this call has to pass without any
        // effect.
        hider.ZonePainted();
        hider.SetColoringZone(picture);
        hider.ZonePainted();
        hider.SetColoringZone(picture.ColoringZones[1].Id);
        hider.ZonePainted();
        _host.Play(0.6f);
        // The 0.6 seconds outlast the fade of 0.5. The zone "red1" keeps its value although it
        // shares its paint with "red2", since the zone is told by its Id.
        Assert.Equal([1, 0, 1], picture.ColoringZones.Select(zone => zone.ZoneExerciseText.Color.A));
    }

    [Fact]
    public void Zones_feel_fingers_only_while_they_are_on()
    {
        var picture = AddPicture("red1 blue1");
        // "red1" stays without a collider, so the toggle has to cope with such a zone, and the
        // query can find one collider at most.
        picture.ColoringZones[1].ZoneTransform.SceneObject.Add(new BoxCollider());
        var toggle = _host.Root.Add(new ZoneColliderToggle());
        toggle.SetColoringZone(picture);
        foreach (var isOn in (bool[])[false, true])
        {
            toggle.ToggleZoneColliders(isOn);
            Assert.Equal(isOn, ColliderQuery.OverlapPoint((0, 0), new Collider[1]) == 1);
        }
    }

    [Fact]
    public void Decoration_is_shown_on_signals_at_once_or_smoothly_while_it_is_on()
    {
        var shine = new SpriteRenderer { Color = _blue };
        var decoration = _host.Root.Add("Shine", shine)
            .Add(new DecorSpriteAlphaChanger { _renderers = [shine], _durationData = new DurationData { _duration = 0.5f } });
        var channel = Bus.GetChannel<GameplayChannel>();
        channel.GetSignal<GameplayChannel.DecorAlphaChangeSignal>().Dispatch(0);
        Assert.Equal(_blue.WithAlpha(0), shine.Color);

        channel.GetSignal<GameplayChannel.DecorAlphaSmoothChangeSignal>().Dispatch(1);
        _host.Play(0.2f);
        // 0.2 of 0.5 seconds have passed, and the wide range leaves the curve of the fade open.
        // After 0.6 seconds in all it has ended.
        Assert.InRange(shine.Color.A, 0.1f, 0.9f);
        _host.Play(0.4f);
        Assert.Equal(_blue, shine.Color);

        decoration.Enabled = false;
        channel.GetSignal<GameplayChannel.DecorAlphaChangeSignal>().Dispatch(0);
        // While it is disabled the signal passes it by, so the alpha stays at 1.
        Assert.Equal(1, shine.Color.A);
    }

    private ColoringZonesContainer AddPicture(string zones) => _host.Root.Add(SmallPicture.Make(zones)).Get<ColoringZonesContainer>()!;
}
