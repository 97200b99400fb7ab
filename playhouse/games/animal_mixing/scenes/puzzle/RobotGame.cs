/*
 * Assembles the robot game and ties its parts together by events. Build creates the backdrops, the
 * robot and the menu first, then the puzzle and the show that refer to them. Completing the puzzle
 * brings the robot to life; the apply button starts the show and closes the curtain, whose clip
 * changes the scene behind it; the next button moves on. A reset of the puzzle makes the robot
 * fall apart and opens the curtain again.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.AnimalMixing;

/// <summary>A robot is put together in the workshop and dressed up; then the curtain opens, and it dances.</summary>
internal sealed class RobotGame() : AnimalGame("Robot", AnimalGames.PuzzleScene)
{
    /// <summary>
    /// One spot for each of the robot's six pieces, three on either side. At x = 5.9 their middles
    /// lie just outside the drop area, which ends at 5.6.
    /// </summary>
    private static readonly Vector2[] _shelves = [(-5.9f, 2.82f), (-5.9f, 0), (-5.9f, -2.82f), (5.9f, 2.82f), (5.9f, 0), (5.9f, -2.82f)];

    private static readonly Rect _dropArea = Rect.Between((-5.6f, -5.4f), (5.6f, 5.4f));

    /// <summary>Area in which a touch changes the dance. It leaves the mirror ball free.</summary>
    private static readonly Rect _danceFloor = Rect.Between((-3.3f, -4.6f), (4.2f, 5));

    public override string Folder => "robot";

    /// <summary>
    /// The greeting is asked for by the curtain's "close" clip at 0.9 seconds, together with the
    /// change of backdrop.
    /// </summary>
    protected override (SpeechType Type, string[] Clips)[] Lines =>
    [
        (SpeechType.IntroductionStart, ["say-robot-build"]),
        (SpeechType.IntroductionEnd, ["say-robot-dress"]),
        (SpeechType.Greeting, ["say-robot-dance"]),
    ];

    /// <summary>
    /// The order follows what each step needs: the attachments take the menu's canvas and the
    /// robot, the show takes the puzzle, and the hand comes last because its hints collect the
    /// pieces and attachments that exist by then.
    /// </summary>
    protected override void Build(SceneObject root)
    {
        RobotScenery.AddBackdrops(root);
        var robot = new RobotFigure(root);
        var menu = new RobotMenu(root);
        var puzzle = AddPuzzle(root, robot, RobotAttachments.AddTo(menu.Canvas, robot));
        AddShow(root, menu, puzzle);
        AddSounds(root);
        root.AddCheers();
        AddHand(root, menu, puzzle);
    }

    private static PuzzleController AddPuzzle(SceneObject root, RobotFigure robot, AttachmentsController attachments)
    {
        var shelves = root.Add("Shelves");
        foreach (var spot in _shelves)
            shelves.Add("Spot", spot);

        // Off at first, like the drop area in AddShow. The controller receives it through
        // ChangeAimationByTap, together with its collider.
        var danceFloor = root.AddZone("DanceFloor", _danceFloor, isOn: false).SceneObject;
        // Before the robot, which would only giggle.
        danceFloor.Add(new SortingGroup { Order = OfferBubble.Order - 1 });
        root.Add(new PuzzleTemplate());
        var puzzle = root.Add(new PuzzleController
        {
            _spawnPoints = shelves.Transform,
            _targetPoints = robot.Targets.Transform,
            _targetAnimator = robot.Limbs,
            _stackObjects = robot.Limbs.SceneObject,
            _attachmentsController = attachments,
            _playClip = Sound("robot-dance-tune"),
            _isChangeAnimationByTap = true,
            _changeAnimationByTap = danceFloor.Add(new ChangeAimationByTap
            {
                animationTriggers = RobotAnimations.Tricks,
                _collider2D = danceFloor.Get<Collider>()!,
            }),
        });
        // The robot's reactions hear of the puzzle only through these two events, so the figure
        // needs no reference to the controller.
        puzzle.PuzzleCompleted.Add(robot.Reactions.ComeToLife);
        puzzle.PuzzleReset.Add(robot.Reactions.FallApart);
        return puzzle;
    }

    private static void AddShow(SceneObject root, RobotMenu menu, PuzzleController puzzle)
    {
        var curtain = RobotCurtain.AddTo(root);
        // The zone has to bear the name that DragAttachments holds for its target, so take it from
        // there and don't write it out.
        var show = root.AddZone(DragAttachments._objectTargetName, _dropArea, isOn: false).SceneObject.Add(new ShowScene
        {
            buttonAnimatePuzzle = menu.Apply.SceneObject.Rect,
            nextButton = menu.Next.SceneObject.Rect,
            yellowStar = RobotCurtain.AddStar(root),
            viewport = menu.List.Content!,
        });
        // The show starts and the button goes before the curtain moves. The cloth meets after 0.6
        // seconds, so the attachments, hidden at 0.7, and the backdrop, switched at 0.9, change
        // out of sight.
        menu.Apply.Clicked.Add(() =>
        {
            show.ToShow();
            show.ToggleApplyButton(false);
            curtain.Play("close");
        });
        menu.Next.Clicked.Add(show.SwitchNextScene);
        // "open" skips blending and begins with both halves closed, so the curtain covers the
        // stage at once and then parts within 0.9 seconds.
        puzzle.PuzzleReset.Add(() => curtain.Play("open"));
    }

    private static void AddSounds(SceneObject root) => root.AddMusic("Sounds").SceneObject.Add(new PuzzleSoundController
    {
        _collectSound = Sound("robot-workshop-tune"),
        _puzzleSound = Sound("snap-in"),
        _wrongSound = Sound("not-yet"),
        _upgradeSound = Sound("swish"),
        _applySound = Sound("right-big"),
        _nextSceneSound = Sound("button"),
    });

    private static void AddHand(SceneObject root, RobotMenu menu, PuzzleController puzzle)
    {
        // The pieces and attachments are gathered into lists here and now; any added to the root
        // later would be missing from the hints.
        root.Add("Hints",
            new PuzzleTurtorial
            {
                finger = root.AddHand(),
                applyButtonPos = menu.Apply.Transform,
                nextButtonPos = menu.Next.SceneObject.Rect,
            },
            new PuzzleHints
            {
                _puzzle = puzzle,
                _pieces = [.. root.GetAllBelow<DragPuzzleObjects>()],
                _attachments = [.. root.GetAllBelow<DragAttachments>(Search.All)],
                _menu = menu.List,
            });
    }
}
