using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Fills whichever glass stands ready.</summary>
public sealed class GlassFillerHandler : Component
{
    private IValueSetter<Color[]>? _glassColorFiller;

    /// <param name="product">The new glass. One that takes no colors changes nothing.</param>
    public void ConfigureVisualizationProduct(SceneObject product) =>
        _glassColorFiller = product.Get<IValueSetter<Color[]>>() ?? _glassColorFiller;

    public void FillGlass(ColorData colorData) => _glassColorFiller.Alive()?.SetValue(colorData.Colors);
}
