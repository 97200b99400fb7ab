using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The sun of the fair, which goes to sleep when it is tapped: then the moon hangs there, whom a tap sends home.</summary>
internal static class FairSun
{
    // Above the rides, whose row takes all fingers, and above the wipe over them: the sun itself changes at once.
    private const int WipeOrder = 30;
    private const int Order = 40;

    /// <summary>Seconds between day and night. A child who drums on the sun must not make the fair flash.</summary>
    private const float Rest = 0.25f;

    private static readonly Vector2 _place = (-7.6f, 5.05f);

    private static readonly Clip _turns = new("turns", 60,
        Clip.Turn(Clip.Middle, Key.Linear(0, 0), Key.Linear(60, -360)))
    { Loops = true };

    private static readonly Clip _blinks = new("blinks", 7,
        Clip.Scale("eye-left", Blinks.At(1.5f, 4.6f, 4.85f)), Clip.Scale("eye-right", Blinks.At(1.5f, 4.6f, 4.85f)))
    { Loops = true };

    private static readonly Clip _breathes = new("breathes", 4, Clip.Scale(Clip.Middle, (0, 1), (2, 1.04f), (4, 1))) { Loops = true };

    private static readonly Clip _springs = new("springs", 0.9f,
        Clip.Scale(Clip.Middle, (0, 0.7f), (0.18f, 1.25f), (0.36f, 0.92f), (0.56f, 1.07f), (0.75f, 0.98f), (0.9f, 1)));

    /// <returns>What the child taps.</returns>
    public static Transform AddTo(SceneObject root, Camera camera, NightModeController night)
    {
        var sky = root.Add("Sun", at: _place, new SortingGroup { Order = Order });
        sky.Add("Halo", Picture("moon-halo"), new NightModeColor { colorDay = Color.Clear });
        sky.Add("Rays", Picture("sun-rays"), new NightModeColor { colorNight = Color.Clear },
            new ClipPlayer { First = _turns });

        var holder = sky.Add("Holder");
        var animator = holder.Add(new Animator(AnimatorMachine.Reactions(
            new MachineState(_breathes.Name, _breathes), new MachineState(_springs.Name, _springs))));
        var button = new CustomButton { scale = true };
        var disc = holder.Add("Disc", new Image { Sprite = Content.Art("sun") }, button,
            new NightModeTexture { dayModeSprite = Content.Art("sun"), nightModeSprite = Content.Art("moon") });
        var eyes = disc.Add(Content.Figure("sun-eyes"));
        eyes.Add(new NightModeFrontObjects { colorNight = Color.Clear });
        eyes.Add(new ClipPlayer { First = _blinks });

        var wipe = AddWipe(root, camera);
        var rest = sky.Add(new ByTimeRestriction { _delay = Rest });
        button.onClick.Add(() =>
        {
            animator.Set(_springs.Name);
            if (!rest.IsPermitted())
                return;
            night.Toggle();
            wipe.Begin();
        });
        foreach (var part in sky.GetAllBelow<Transform>(Search.All))
            part.SceneObject.Layer = Layers.Nightfall;
        return disc.Transform;
    }

    private static SpriteRenderer Picture(string name) => new() { Sprite = Content.Art(name) };

    private static NightWipe AddWipe(SceneObject root, Camera camera)
    {
        var former = new RawImage { TakesPointers = false };
        var canvas = root.Add("Wipe", new Canvas { Camera = camera, Order = WipeOrder });
        canvas.Add("Former", LayoutRect.Fill(), former).Layer = Layers.Nightfall;
        return canvas.Add(new NightWipe { _camera = camera, _former = former, _from = camera.ToScreen(_place) });
    }
}
