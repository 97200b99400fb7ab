namespace Playhouse.Gameplay;

/// <summary>Children glide to places side by side, from left to right.</summary>
public class AnimatedHorizontalLayoutGroup : AnimatedHorizontalOrVerticalLayoutGroup
{
    protected override Axis Along => Axis.X;
}
