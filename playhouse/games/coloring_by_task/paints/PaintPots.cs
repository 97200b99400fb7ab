using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The row of paint pots below a picture: one for each of its colors, made anew each time.</summary>
internal sealed class PaintPots : Component
{
    /// <summary>Height of the pots above the lower edge of the screen, in pixels.</summary>
    private const float Shelf = 30;
    private const float Height = 170;

    /// <summary>Pixels between neighbors: first they stand close, then they spread.</summary>
    private const float Closeness = -40;
    private const float Distance = 42;

    /// <summary>Seconds in which the picture comes to rest, before the pots appear.</summary>
    private const float Pause = 0.45f;

    /// <summary>Raised when a pot was chosen, by a finger or in place of one that is used up.</summary>
    internal readonly SceneEvent<ColoringButtonRichText> _chosen = new();

    private readonly SoundClip _clink = Content.Sound("pot");
    private readonly SoundClip _lid = Content.Sound("lid");
    private readonly SelectNextButton _order = new();
    private readonly ColoringUIPaintButtonsConfigurator _values = new();
    private readonly PaintButtonsShowVisualizations _entrance = new() { _duration = 0.09f };
    private readonly RowLayout _layout = new() { Spacing = Closeness, Alignment = Alignment.Center };
    private readonly LayoutGroupSpaceChanger _spread;

    private PaintPots() => _spread = new LayoutGroupSpaceChanger
    {
        _layoutGroup = _layout,
        _layoutSpaceData = new LayoutSpaceData { Scale = Distance, Duration = 0.6f, EaseType = Ease.OutBack },
    };

    /// <summary>Null until the child has chosen one of this picture's.</summary>
    public ColoringButtonRichText? Chosen { get; private set; }

    public IReadOnlyList<Button> Pots => _order._paintButtons;

    /// <summary>Whether the last of them has popped in.</summary>
    public bool AreShown => Pots[^1].Transform.Scale.X > 0.9f;

    /// <summary>Colors of the picture that is shown.</summary>
    public IReadOnlyList<Color> Colors { get; private set; } = [];

    /// <summary>Closes each pot as the last zone of its color is painted.</summary>
    public PaintZoneDeactivation Closing { get; } = new();

    /// <param name="canvas">Fills the screen.</param>
    public static PaintPots AddTo(SceneObject canvas)
    {
        var pots = new PaintPots();
        var place = new LayoutRect
        {
            LowerAnchor = (0, 0),
            UpperAnchor = (1, 0),
            LowerOffset = (0, Shelf),
            UpperOffset = (0, Shelf + Height),
        };
        canvas.Add("Paints", place, pots._layout, pots._spread, pots._order, pots.Closing, pots._values, pots._entrance, pots);
        pots.Closing._disableButton.Add(pots._order.NextScaleButton);
        pots.Closing._disableButton.Add(() => pots._lid.PlayOnce());
        return pots;
    }

    public void Show(ColoringGameplayData picture)
    {
        Clear();
        var pots = picture.ColorButtonValueTypes.Select(_ => AddPot()).ToList();
        _values._coloringPaintConfigurables = [.. pots];
        _values.SetValue(picture);
        Colors = [.. picture.ColorButtonValueTypes.Select(static paint => paint.Color)];
        Closing._buttonVisualizations = pots.ConvertAll(static pot => pot._deactivationVisualization);
        _order._paintButtons = pots.ConvertAll(static pot => pot.Get<Button>()!);
        _order.Setup();
        _entrance._bounceScalerGroups = pots.ConvertAll(static pot => new BounceScalerGroup(pot.Get<BounceScaler>()!));
        _spread.ResetToDefault();
        foreach (var pot in pots)
            pot.Transform.Scale = Vector3.Zero;
        Delay(() =>
        {
            _entrance.StartBounce();
            _spread.SetScale();
        }, Pause);
    }

    public void Clear()
    {
        CancelDelays();
        Chosen = null;
        foreach (var pot in Transform.Children)
        {
            // Its destruction waits for the end of the frame, in which the next ones stand already.
            pot.SceneObject.Active = false;
            pot.SceneObject.Destroy();
        }
    }

    /// <summary>A zone was tapped before any paint was chosen: here they are, one after the other.</summary>
    public void Beckon()
    {
        _clink.PlayOnce();
        _entrance.Visualize(CancellationToken.None).Forget();
    }

    private ColoringButtonRichText AddPot()
    {
        var pot = Transform.SceneObject.Add(PaintPot.Make()).Get<ColoringButtonRichText>()!;
        pot.Get<Button>()!.Clicked.Add(() => Choose(pot));
        return pot;
    }

    private void Choose(ColoringButtonRichText pot)
    {
        if (pot != Chosen)
        {
            Chosen?.SceneObject.GetBelow<ScaleSelectedVisualization>()!.EndScale();
            pot.SceneObject.GetBelow<ScaleSelectedVisualization>()!.StartScale();
        }
        Chosen = pot;
        _order.PaintButtonSelected(pot.Transform);
        pot.Select();
        // The last one is chosen once more as it closes.
        if (!_order.HasPaintsLeft)
            return;
        _clink.PlayOnce();
        _chosen.Raise(pot);
    }
}
