namespace Stage;

/// <summary>
/// How a movement spreads over its time: "In" begins slowly, "Out" ends slowly. After <see cref="Linear"/> each kind
/// has its three forms in this order, on which <see cref="Eases"/> relies.
/// </summary>
public enum Ease
{
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,
    InExpo,
    OutExpo,
    InOutExpo,
    InCirc,
    OutCirc,
    InOutCirc,

    /// <summary>Draws back first; its amount is the overshoot.</summary>
    InBack,

    /// <summary>Goes beyond the end and returns.</summary>
    OutBack,
    InOutBack,

    /// <summary>Swings like a spring; its amount is the amplitude, its period a share of the time.</summary>
    InElastic,
    OutElastic,
    InOutElastic,
    InBounce,
    OutBounce,
    InOutBounce,

    /// <summary>Quadratic; with a number of swings as its amount it settles on the end in ever smaller ones.</summary>
    InFlash,
    OutFlash,
    InOutFlash,
}
