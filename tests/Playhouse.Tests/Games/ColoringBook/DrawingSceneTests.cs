using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

/// <summary>The base of the tests that play the drawing scene, with the brush in the color in which it begins.</summary>
public abstract class DrawingSceneTests : GameTests
{
    /// <summary>In pixels of the picture, from its lower left.</summary>
    private static readonly Vector2 _paper = (240, 15);

    private protected DrawingSceneTests() => Running.Games = [ColoringBookGame.Module];

    private protected static PageConfig BlankPage => BookSection.All[0].Pages[^1];

    private protected static PageCanvas Canvas => Scenes.Find<PageCanvas>()!;

    private protected static Color32 BrushColor => Canvas.Line.Color;

    /// <summary>Starts the app anew on the same files, with this page open.</summary>
    private protected void OpenPage(PageConfig page)
    {
        Open(ConstantScenesName.coloringSceneName);
        Canvas.SetActivePageConfig(page);
        PlayUntil(() => Canvas.Sheet != null);
        // At once, taps are taken for stray ones.
        Running.Play(0.7f);
    }

    /// <param name="at">In pixels of the picture.</param>
    private protected static bool IsPainted(Vector2 at) => ColorAt(at) != (Color32)Color.White;

    /// <inheritdoc cref="IsPainted"/>
    private protected static Color32 ColorAt(Vector2 at)
    {
        var pixel = at - _paper;
        return Canvas.Sheet!.Paint[(int)pixel.X, (int)pixel.Y];
    }
}
