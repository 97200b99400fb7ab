using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Where the car gets other wheels.</summary>
public sealed class WheelDepartment : DepartmentBase
{
    /// <summary>The last sticker of the department before this one may still be on its way to becoming paint.</summary>
    public override void PrepareCar() => StartCoroutine(WaitingForStickers());

    private static IEnumerator<Wait> WaitingForStickers()
    {
        while (DragableSticker.stickersStack > 0)
            yield return Wait.Seconds(0.1f);
        PaintDepartment.Instance?.magicPaint.Enabled = false;
    }
}
