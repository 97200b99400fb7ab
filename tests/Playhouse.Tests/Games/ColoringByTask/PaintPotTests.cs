using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PaintPotTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _canvas;
    private readonly FreeColoringZonesHolder _free = new();
    private readonly PaintZoneDeactivation _usedUp = new();
    private readonly SelectNextButton _next = new();
    private readonly List<string> _heard = [];

    public PaintPotTests()
    {
        _canvas = _host.Root.Add("Paints", new Canvas());
        _host.Root.Add("Rules", _free, _usedUp, _next);
        _usedUp._disableButton.Add(_next.NextScaleButton);
        foreach (var paint in (string[])["red", "blue", "green"])
            AddPot(paint);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("red1 red2 blue1 green1 green2", "red blue green (green)")]
    [InlineData("green1 green2 red1 red2 blue1", "green red blue (blue)")]
    [InlineData("blue1 red1 green1", "blue green red green (green)")]
    public void A_used_up_pot_is_closed_and_the_next_one_chosen_which_counts_for_nothing_after_the_last(string painted, string chosen)
    {
        for (var picture = 0; picture < 2; picture++)
        {
            Begin(painted);
            foreach (var zone in painted.Split(' '))
            {
                var pot = _next._paintButtons.Find(pot => zone.StartsWith(pot.SceneObject.Name, StringComparison.Ordinal))!;
                if (_heard is [] || _heard[^1] != pot.SceneObject.Name)
                    pot.Click();
                Paint(zone);
                Assert.All(_usedUp._buttonVisualizations, pot =>
                    Assert.Equal(_free.GetColoringZoneByIdentifier(pot.Identifier.SelectedIdentifiers) != null, pot._button.Enabled));
            }
            Assert.Equal(chosen, string.Join(' ', _heard));
        }
    }

    [Fact]
    public void Nothing_closes_before_a_zone_was_tapped_or_when_a_zone_is_told_twice()
    {
        _usedUp.ZonePainted();
        Begin("red1 blue1");
        _usedUp.ZonePainted();
        _next._paintButtons[0].Click();
        Paint("red1");
        _usedUp.ZonePainted();
        Assert.Equal(["red", "blue"], _heard);

        Begin("red1 blue1");
        _usedUp.ZonePainted();
        Assert.All(_next._paintButtons, pot => Assert.True(pot.Enabled));
    }

    [Fact]
    public void A_pot_that_is_chosen_and_left_at_once_goes_back_to_its_size()
    {
        var pot = _next._paintButtons[0].SceneObject;
        var (grow, shrink) = (new BounceScaler { _scaleData = To(1.3f) }, new BounceScaler { _scaleData = To(1) });
        var size = pot.Add(new ScaleSelectedVisualization { _startScaler = pot.Add(grow), _endScaler = pot.Add(shrink) });
        size.StartScale();
        _host.Play(0.5f);
        Assert.Equal(1.3f, pot.Transform.Scale.X, 0.001f);
        size.EndScale();
        size.StartScale();
        _host.Play(0.1f);
        size.EndScale();
        _host.Play(0.5f);
        Assert.Equal(1, pot.Transform.Scale.X, 0.001f);

        static ScaleData To(float scale) => new() { _scales = [(scale, scale)], _duration = 0.3f };
    }

    private void AddPot(string paint)
    {
        var (button, image, shape) = (new Button(), new Image(), new BounceScaler { _scaleData = new ScaleData() });
        var pot = _canvas.Add(paint, image, button, shape);
        var lid = new DeactivationVisualization
        {
            _bounceScaler = shape,
            _button = button,
            _raycastImage = image,
            _numberObject = pot.Add("Number"),
            _deactivationVisualization = pot.Add("Lid"),
            Identifier = new(SmallPicture.NumberOf(paint)),
        };
        pot.Add(lid);
        _usedUp._buttonVisualizations.Add(lid);
        _next._paintButtons.Add(button);
        button.Clicked.Add(() => _next.PaintButtonSelected(pot.Transform));
        button.Clicked.Add(() => _heard.Add(_next.HasPaintsLeft ? pot.Name : $"({pot.Name})"));
    }

    private void Begin(string zones)
    {
        _heard.Clear();
        var picture = _host.Root.Add(SmallPicture.Make(zones)).Get<ColoringZonesContainer>()!;
        _free.Setup(picture);
        _usedUp._buttonVisualizations.ForEach(pot => pot.ToggleButton(true));
        _usedUp.Setup(picture);
        _next.Setup();
    }

    private void Paint(string name)
    {
        var zone = _free.ColoringZones.Find(zone => zone.ZoneTransform.SceneObject.Name == name)!;
        _free.ZonePressed(zone.Id);
        _usedUp.ZonePainted(zone.Id);
        _usedUp.ZonePainted();
        _free.ZonePainted();
    }
}
