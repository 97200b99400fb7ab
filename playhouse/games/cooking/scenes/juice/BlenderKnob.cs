using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The blender's button: gray while the jug is empty, green when it can be pressed, yellow while it runs.</summary>
internal static class BlenderKnob
{
    public static readonly BlenderButtonVisualizationData Running = new()
    {
        _buttonBackgroundColor = Color.Parse("#ffd34e"),
        _buttonFrontColor = Color.White,
        _vectorAngle = (0, 0, -110),
        _timeTransformation = 0.6f,
    };

    private static readonly BlenderButtonVisualizationData _off = new()
    {
        _buttonBackgroundColor = Color.Parse("#d8d3de"),
        _buttonFrontColor = Color.Parse("#e6e0ea"),
        _timeTransformation = 0.25f,
    };

    private static readonly BlenderButtonVisualizationData _ready = new()
    {
        _buttonBackgroundColor = Color.Parse("#7fdc8a"),
        _buttonFrontColor = Color.White,
        _vectorAngle = (0, 0, 60),
        _timeTransformation = 0.25f,
    };

    public static BlenderButtonVisualization AddTo(SceneObject blender, ContainerHandler container, IFilterBehaviour hasFood)
    {
        var figure = blender.Get<Figure>()!;
        var (plate, knob) = (figure.Part("knob-plate"), figure.Part("knob"));
        var look = blender.Add(new BlenderButtonVisualization
        {
            _buttonBackground = [plate.Get<SpriteRenderer>()!],
            _buttonFront = knob.Get<SpriteRenderer>()!,
            _buttonTransform = knob.Transform,
        });
        knob.Add(new BoxCollider { Size = (2.2f, 2.2f), IsTrigger = true });
        knob.Add(new TouchReaction { _sound = Content.Sound("tap") });
        knob.OnTap(static _ => CafeSignals.Send<BarChannel.PressBlender>(), hasFood);
        knob.AsksForFood(hasFood);

        look.ChangeButtonState(_off);
        container._onCollect.Add(() => look.ChangeButtonState(_ready));
        container._onResetContainer.Add(() => look.ChangeButtonState(_off));
        return look;
    }

    /// <summary>When it is touched while the jug is empty. As the finger lifts: at the next touch the hand would hide again.</summary>
    public static void AsksForFood(this SceneObject part, IFilterBehaviour hasFood)
    {
        var touched = part.Add(new PermittedAction { _filter = hasFood });
        touched._notPermittedEvent.Add(CafeSignals.Send<BarChannel.EmptyBlenderClicked>);
        part.OnClick(_ => touched.DoAction());
    }
}
