using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>An observatory at night, in which a wand is earned by tracing three shapes.</summary>
internal static class WandsRoom
{
    public const string Pack = "magic_wands";

    private const string Sounds = "Wands";
    private const string LineSounds = "Wand's line";

    private static readonly Vector2 _flyOut = (0, -1);
    private static readonly Vector2[] _gathered = [(-5.6f, 0.4f), (0, 0.8f), (5.6f, 0.4f)];

    public static IReadOnlyList<string> ArtFolders => [Pack, "magic_school/magic", "shared/particles", "shared/hand", "shared/celebration"];

    public static SceneObject Make()
    {
        var room = new SceneObject("Wands' room");
        room.AddSounds(LineSounds, Pack, "line-sings");
        room.AddSounds(Sounds, Pack, "shape-comes", "shape-done", "shapes-fly", "shapes-meet", "wand-comes", "wand-goes");
        var cheer = Observatory.AddTo(room);
        var shapes = WandShapes.AddTo(room);
        var finale = WandFinale.AddTo(room);
        var finger = room.Add("Finger", new TutorialFinger { _hand = room.AddHand() });
        var drawing = room.Add("Drawing").Add(new Drawing
        {
            _paths = shapes,
            _showUpStartPosition = room.Add("Show up from", at: _flyOut).Transform,
            _showUpPositions = [.. _gathered.Select(place => room.Add("Show up", at: place).Transform)],
            _wandPopUp = SchoolScreens.MagicWands,
            _brushTexture = SoftBrush.Make(),
            _onLinesDrawCompleteEffect = WandEffects.AddFireworks(room),
            _onLinesCombineEffect = WandEffects.AddLightBall(room, shapes),
            _tutorialFinger = finger.Get<TutorialFinger>()!,
            _particleSystem = WandEffects.AddTip(room),
            _drawSound = new(new SoundItem(LineSounds, "line-sings")),
        });
        room.AddHintButton(room.Add(new ShowTutorialDispatcher()).ShowTutorial);
        var next = room.Add(new MagicWandStopFinalAnimationIDispatcher());
        var again = room.AddAgainButton(() => finale._animation.Get<FadesAway>()!.Leave(next.Dispatch));
        again.Get<PopsIn>()!._delay = 0.8f;

        drawing.ShowShape.Add(() =>
        {
            Play("shape-comes");
            ShownOf(shapes)?.Hide();
        });
        drawing.CompleteShape.Add(() =>
        {
            Play("shape-done");
            ShownOf(shapes)?.ComeAlive();
            cheer();
        });
        drawing.CompleteAllShapes.Add(() => Play("shapes-fly"));
        drawing.StartFinalAnimation.Add(() => Play("wand-comes"));
        drawing.MoveWandToScroll.Add(() =>
        {
            Play("wand-goes");
            WandFinale.GoToPanel(finale);
        });
        drawing._wandCounted.Add(() => again.Active = true);
        return room;
    }

    private static ShapeCharacter? ShownOf(PathLine[] shapes) =>
        Array.Find(shapes, shape => shape.SceneObject.Active)?.Get<ShapeCharacter>();

    private static void Play(string sound) => new SoundItem(Sounds, sound).Play();
}
