namespace Playhouse.Core;

/// <summary>Begins this far to the right of something else.</summary>
public class RelatedPosition : BaseRelatedPosition
{
    internal float _deltaX;

    protected override void OnStart() => SetPositionX(_deltaX);
}
