namespace Playhouse.Shell;

/// <summary>
/// Draws its object behind all that stands lower, so that what goes round a ride passes behind and before it. Sits beside a
/// <see cref="SortingGroup"/>.
/// </summary>
internal sealed class HeightSorting : Component
{
    private const float OrdersInUnit = 100;

    /// <summary>The height at which it has the order 0, that of the ride's own parts.</summary>
    internal float _middle;

    private SortingGroup Group => field ??= Get<SortingGroup>()!;

    protected override void OnLateFrame() => Group.Order = (int)((_middle - Transform.LocalPosition.Y) * OrdersInUnit);
}
