/*
 * Opens and closes the worktop by scaling its two halves between no width and full width in Time
 * seconds, for which RoomStage waits.
 */
namespace Playhouse.Games.Cooking;

/// <summary>What a trolley unfolds into.</summary>
internal sealed class Worktop : Component
{
    /// <summary>Seconds.</summary>
    public const float Time = 0.5f;

    private static readonly Clip _unfold = new("unfold", Time,
        Clip.Scale("left", (0, 0, 1), (Time, 1)),
        Clip.Scale("right", (0, 0, 1), (Time, 1)))
    { Cuts = true };

    /// <summary>
    /// Ends by switching the object off at 0.49 s, just before the clip's end at 0.5 s; Unfold
    /// therefore has to activate it before it plays.
    /// </summary>
    private static readonly Clip _fold = new("fold", Time,
        Clip.Scale("left", (0, 1), (Time, 0, 1)),
        Clip.Scale("right", (0, 1), (Time, 0, 1)),
        Clip.Call<Worktop>(Time - 0.01f, static worktop => worktop.SceneObject.Active = false))
    { Cuts = true };

    public void Unfold(Color color)
    {
        SceneObject.Active = true;
        foreach (var cloth in SceneObject.GetAllBelow<SpriteRenderer>().Where(static picture => picture.SceneObject.Name == "cloth"))
            cloth.Color = color;
        Get<ClipPlayer>()!.Play(_unfold);
    }

    public void Fold() => Get<ClipPlayer>()!.Play(_fold);
}
