namespace Playhouse.Games.ColoringBook;

/// <summary>Decorations that slide in one after the other, and out again, each time beginning with another one.</summary>
internal sealed class BackgroundObjectsAnimation : Component
{
    internal AnimationObject[] animationObjects = [];

    private const float Seconds = 0.3f;

    /// <summary>Seconds over which the starts of all decorations are spread.</summary>
    private const float Spread = 1 / 3f;

    public bool isShowed { get; private set; }

    protected override void OnWake()
    {
        foreach (var decoration in animationObjects)
            decoration.defaultPosition = decoration.animateObject.AnchoredPosition;
    }

    public void OnAnimationObjects()
    {
        if (isShowed)
            return;
        FastHideOfObjects();
        isShowed = true;
        foreach (var decoration in animationObjects)
            decoration.animateObject.SceneObject.Active = true;
        Slide(static decoration => decoration.targetPoint.AnchoredPosition);
    }

    /// <summary>Ends the slide that runs.</summary>
    public void SkipSlide()
    {
        foreach (var decoration in animationObjects)
            Tweens.Finish(decoration.animateObject);
    }

    public void OnDisableAnimation()
    {
        if (!isShowed)
            return;
        isShowed = false;
        Slide(static decoration => decoration.defaultPosition);
    }

    /// <summary>Hides the decorations at once, without sliding.</summary>
    public void FastHideOfObjects()
    {
        foreach (var decoration in animationObjects)
        {
            decoration.animateObject.AnchoredPosition = decoration.defaultPosition;
            decoration.animateObject.SceneObject.Active = false;
        }
    }

    private void Slide(Func<AnimationObject, Vector2> end)
    {
        var count = animationObjects.Length;
        var first = count == 0 ? 0 : Chance.Range(0, count);
        for (var i = 0; i < count; i++)
        {
            var decoration = animationObjects[(first + i) % count];
            Tweens.Kill(decoration.animateObject);
            decoration.animateObject.MoveAnchoredTo(end(decoration), Seconds).Ease(Ease.OutBack).Delay(Spread * i / count);
        }
    }
}
