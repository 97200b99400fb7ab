/*
 * Builds the room and joins its parts by events. Make loads the sounds, adds the owl and the
 * Drawing, and then hangs sounds and reactions on what the Drawing raises: a shape shown, a shape
 * completed, all of them completed. AddEnding does the same for the finale, from the wand's coming
 * to its being counted, which brings the button for another round. The handlers use the Drawing
 * and its effects, so AddDrawing has to run before them.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>An observatory at night, in which a wand is earned by tracing three shapes.</summary>
internal static class WandsRoom
{
    public const string Pack = "magic_wands";

    private const string Sounds = "Wands";
    private const string LineSounds = "Wand's line";

    private static readonly Vector2 _flyOut = (0, -1);
    /// <summary>
    /// Drawing takes these by the number of the shape, so there must be at least as many places as
    /// shapes in a round, or the flight runs past the end.
    /// </summary>
    private static readonly Vector2[] _gathered = [(-5.6f, 0.4f), (0, 0.8f), (5.6f, 0.4f)];

    public static IReadOnlyList<string> ArtFolders => [Pack, "magic_school/magic"];

    public static SceneObject Make()
    {
        var room = new SceneObject("Wands' room");
        room.AddSounds(LineSounds, Pack, "line-sings");
        room.AddSounds(Sounds, Pack, "shape-comes", "shape-done", "shapes-fly", "shapes-meet", "wand-comes", "wand-goes");
        var owl = Observatory.AddTo(room);
        var drawing = AddDrawing(room);
        room.Add("Guide", new GuideStar { _drawing = drawing });
        // Set only now, because the caller needs both the hand that AddDrawing made and the
        // finished Drawing to call back.
        drawing._caller = room.AddHandCaller(drawing._tutorialFinger._hand, drawing.StartTutorialImmediately);
        room.AddHintButton(room.Add(new ShowTutorialDispatcher()).ShowTutorial);

        drawing.ShowShape.Add(() =>
        {
            Play("shape-comes");
            drawing.ShownShape?.Get<ShapeCharacter>()!.Hide();
        });
        drawing.CompleteShape.Add(() =>
        {
            Play("shape-done");
            drawing.ShownShape?.Get<ShapeCharacter>()!.ComeAlive();
            owl.React();
        });
        drawing.CompleteAllShapes.Add(() => Play("shapes-fly"));
        // Drawing switches the ball on once the last shape has grown in its flight, so this sound
        // can't come before "shapes-fly".
        drawing._onLinesCombineEffect!.Get<LightBall>()!._lit.Add(() => Play("shapes-meet"));
        AddEnding(room, drawing);
        return room;
    }

    private static Drawing AddDrawing(SceneObject room)
    {
        // The Drawing and the light ball get the same array, and so work on the same shapes.
        var shapes = WandShapes.AddTo(room);
        return room.Add("Drawing").Add(new Drawing
        {
            _paths = shapes,
            _showUpStartPosition = room.Add("Show up from", at: _flyOut).Transform,
            _showUpPositions = [.. _gathered.Select(place => room.Add("Show up", at: place).Transform)],
            _wandPopUp = SchoolScreens.MagicWands,
            _brushTexture = SoftBrush.Make(),
            _onLinesDrawCompleteEffect = WandEffects.AddFireworks(room),
            _onLinesCombineEffect = WandEffects.AddLightBall(room, shapes),
            _tutorialStartDeleay = 3,
            _tutorialFinger = room.Add("Finger").Add(new TutorialFinger { _hand = room.AddHand() }),
            _particleSystem = WandEffects.AddTip(room),
            _drawSound = new(new SoundItem(LineSounds, "line-sings")),
        });
    }

    private static void AddEnding(SceneObject room, Drawing drawing)
    {
        var finale = WandFinale.AddTo(room);
        var next = room.Add(new MagicWandStopFinalAnimationIDispatcher());
        var again = room.AddAgainButton(drawing._tutorialFinger._hand, () => finale._animation.Get<GroupFadeOut>()!.Leave(next.Dispatch));
        // The child sees the wand counted first.
        again.Get<PopInOnEnable>()!._delay = 0.8f;
        drawing.StartFinalAnimation.Add(() => Play("wand-comes"));
        // Raised 5.5 seconds after the shapes are hidden and the wand has come, which is the time
        // that "wand-comes" and the finale have before the wand leaves.
        drawing.MoveWandToScroll.Add(() =>
        {
            Play("wand-goes");
            WandFinale.GoToPanel(finale);
        });
        // The count follows 0.6 seconds after the wand sets off, and the button waits 0.8 more, so
        // it pops in about 1.4 seconds after "wand-goes".
        drawing._wandCounted.Add(() => again.Active = true);
    }

    /// <summary>
    /// The name must be one of those that Make loads into this group; "line-sings" is in the other
    /// one.
    /// </summary>
    private static void Play(string sound) => new SoundItem(Sounds, sound).Play();
}
