using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class PaintPotTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _canvas;
    private readonly PaintZoneDeactivation _usedUp = new();
    private readonly SelectNextButton _next = new();
    private readonly List<string> _heard = [];

    public PaintPotTests()
    {
        _canvas = _host.Root.Add("Paints", new Canvas());
        _host.Root.Add("Rules", _usedUp, _next);
        _usedUp._disableButton.Add(_next.NextScaleButton);
        for (var paint = 1; paint <= 3; paint++)
            AddPot(paint);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("1 1 2 3 3", "1 1 2 3 3", "1 2 3 (3)")]
    [InlineData("1 1 2 3 3", "3 3 1 1 2", "3 1 2 (2)")]
    [InlineData("1 2 3", "2 1 3", "2 3 1 3 (3)")]
    public void A_used_up_pot_is_closed_and_the_next_one_chosen_which_counts_for_nothing_after_the_last(string zones, string painted, string chosen)
    {
        for (var picture = 0; picture < 2; picture++)
        {
            var rig = Begin(zones);
            var left = zones.Replace(" ", "").ToList();
            foreach (var paint in painted.Split(' '))
            {
                if (_heard is [] || _heard[^1] != paint)
                    Pot(paint).Click();
                Paint(rig, int.Parse(paint));
                left.Remove(paint[0]);
                Assert.Equal(left.Distinct().Order(), _next._paintButtons.Where(pot => pot.Enabled).Select(pot => pot.SceneObject.Name[0]));
            }
            Assert.Equal(chosen, string.Join(' ', _heard));
        }
    }

    [Fact]
    public void Nothing_closes_before_a_zone_was_tapped_or_when_a_zone_is_told_twice()
    {
        _usedUp.ZonePainted();
        var rig = Begin("1 2");
        _usedUp.ZonePainted();
        Pot("1").Click();
        Paint(rig, 1);
        _usedUp.ZonePainted();
        Assert.Equal(["1", "2"], _heard);

        Begin("1 2");
        _usedUp.ZonePainted();
        Assert.All(_next._paintButtons, pot => Assert.True(pot.Enabled));
    }

    [Fact]
    public void A_pot_that_is_chosen_and_left_at_once_goes_back_to_its_size()
    {
        var pot = Pot("1").SceneObject;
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

    private void AddPot(int paint)
    {
        var (button, image, shape) = (new Button(), new Image(), new BounceScaler { _scaleData = new ScaleData() });
        var pot = _canvas.Add($"{paint}", image, button, shape);
        var lid = new DeactivationVisualization
        {
            _bounceScaler = shape,
            _button = button,
            _raycastImage = image,
            _numberObject = pot.Add("Number"),
            _deactivationVisualization = pot.Add("Lid"),
            Identifier = paint,
        };
        pot.Add(lid);
        _usedUp._buttonVisualizations.Add(lid);
        _next._paintButtons.Add(button);
        button.Clicked.Add(() => _next.PaintButtonSelected(pot.Transform));
        button.Clicked.Add(() => _heard.Add(_next.HasPaintsLeft ? pot.Name : $"({pot.Name})"));
    }

    private ZoneRig Begin(string zones)
    {
        _heard.Clear();
        var rig = new ZoneRig(_host.Root, zones);
        _usedUp._buttonVisualizations.ForEach(pot => pot.ToggleButton(true));
        _usedUp.Setup(rig);
        _next.Setup();
        return rig;
    }

    private Button Pot(string name) => _next._paintButtons.Find(pot => pot.SceneObject.Name == name)!;

    private void Paint(ZoneRig rig, int paint)
    {
        var zone = rig.Paint(paint);
        _usedUp.ZonePainted(zone.Id);
        _usedUp.ZonePainted();
        rig.ColoringZones.Remove(zone);
    }
}
