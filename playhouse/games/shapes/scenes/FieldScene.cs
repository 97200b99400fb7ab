using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>What the scenes of all four games share: a living backdrop, a field with its pieces, and the finger that drags them.</summary>
internal abstract class FieldScene : SceneDefinition
{
    protected override IReadOnlyList<string> ArtFolders => [.. ShapesForms.ArtFolders, "shapes/pieces", $"shapes/back-{Game}"];

    /// <summary>The game's name, as its files are called.</summary>
    protected abstract string Game { get; }

    protected sealed override void Build(SceneObject root)
    {
        var camera = new Camera { Background = Color.Parse("#fff6e3") };
        root.Add("Camera", camera);
        var backdrop = root.AddBackdrop($"shapes-{Game}");
        root.Add(new SwitchedSounds());

        var (shapes, holes, trails) = root.AddPools();
        var narrator = root.AddNarrator($"shapes-{Game}", (SpeechType.IntroductionStart, [$"say-shapes-{Game}"]));
        var field = AddField(root, camera, narrator, backdrop);
        field.mShapePool = shapes;
        field.mHolePool = holes;
        field.mTrails = trails;
        field._fitted.Add(shape => root.BurstStars(shape.Hole!.Transform.Position, shape.Color));

        root.AddTouch(camera);
        root.Add("Hints", new FieldHints { _field = field, _narrator = narrator, _hand = root.AddHand() });
    }

    protected abstract PieceField AddField(SceneObject root, Camera camera, Narrator narrator, Figure backdrop);
}
