namespace Playhouse.Gameplay;

/// <summary>Children glide to places below each other, from the top down.</summary>
public class AnimatedVerticalLayoutGroup : AnimatedHorizontalOrVerticalLayoutGroup
{
    protected override Axis Along => Axis.Y;
}
