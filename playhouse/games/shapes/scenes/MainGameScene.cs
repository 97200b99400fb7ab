using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>The field of the three games with levels.</summary>
internal sealed class MainGameScene : SceneDefinition
{
    protected override IReadOnlyList<string> ArtFolders => [.. ShapesForms.ArtFolders, "shapes/pieces", $"shapes/back-{Game}"];

    private static GameManager Manager => Configurations.Get<GameManager>(nameof(GameManager))!;

    /// <summary>As its files are called.</summary>
    private static string Game => Manager.GameType.ToLowerInvariant();

    protected override void Build(SceneObject root)
    {
        var camera = new Camera { Background = Color.Parse("#fff6e3") };
        root.Add("Camera", camera);
        root.AddBackdrop($"shapes-{Game}");
        root.AddToys(Game);
        root.Add(new SwitchedSounds());

        var (shapes, holes, trails) = root.AddPools();
        var narrator = root.AddNarrator($"shapes-{Game}", (SpeechType.IntroductionStart, [$"say-shapes-{Game}"]));
        var field = new GameField
        {
            mShapePool = shapes,
            mHolePool = holes,
            mTrails = trails,
            mShapeColors = ShapeTables.Colors,
            mShapeSizes = ShapeTables.Sizes,
            mShapeSpeeds = ShapeTables.Speeds,
            mSnapRange = 1,
            mShowShapeClip = Sound("pop-small"),
            mShowHoleClip = Sound("bubble"),
            _corner = root.AddWalls(camera),
        };
        root.Add("Field", field, new ShapeAudio
        {
            mGameField = field,
            mShapeSounds = ShapeWords.All,
            mShapeDescriptions = ShapeTables.Descriptions,
            _narrator = narrator,
        });
        field._fitted.Add(shape => root.BurstStars(shape.Hole!.Transform.Position, shape.Color));

        root.AddTouch(camera);
        root.Add("Hints", new FieldHints { _field = field, _narrator = narrator, _hand = root.AddHand() });
        root.Add("Starter", new GameStarter { mGameManager = Manager, mGameField = field });
    }
}
