using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class ZoneTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_zone_without_a_paint_is_logged_and_the_others_get_their_values()
    {
        var zones = _host.Root.Add(SmallPicture.Make("red1 pink1 blue1")).Get<ColoringZonesContainer>()!;
        var numbers = new PaintColorButtonStartValueOccurenceData { valuesData = new("7", "8"), _lastExcludedValuesNumber = 1 };
        numbers.GenerateData();
        var picture = new ColoringGameplayData();
        picture.DynamicCreate(SmallPicture.Paints(2),
            new ColoringStrategyCollection(new ColoringStrategyData(0, new ExerciseCharactersStrategy(), numbers)),
            new Template("farm/barn", () => new SceneObject("Barn")));
        picture.ConfigureButton();

        zones.SetValue(picture);

        Assert.Equal(["", "7", "8"], zones.ColoringZones.Select(zone => zone.ZoneExerciseText.Text).Order());
        Assert.StartsWith("Cant find button data in ", Assert.Single(_host.Errors));
        Assert.Equal("farm/barn", picture.MainPictureAsset);
    }

    [Fact]
    public void A_painted_zone_is_free_no_more()
    {
        var zones = _host.Root.Add(SmallPicture.Make("red1 blue1 blue2")).Get<ColoringZonesContainer>()!;
        var free = new FreeColoringZonesHolder();
        Assert.Null(free.GetColoringZoneByIdentifier([1]));
        free.Setup(zones);
        free.ZonePainted();

        var first = free.GetColoringZoneByIdentifier([5, 1])!;
        var id = first.ZoneTransform.SceneObject.StableId;
        free.ZonePressed(id);
        Assert.Same(first, free.GetColoringZoneByInstanceId(id));
        free.ZonePainted();
        free.ZonePainted();

        Assert.Null(free.GetColoringZoneByInstanceId(id));
        Assert.Equal("blue2", free.GetColoringZoneByIdentifier([1])!.ZoneTransform.SceneObject.Name);
        Assert.Equal(["red1", "blue2"], zones.ColoringZones.Select(zone => zone.ZoneTransform.SceneObject.Name));
    }

    [Theory]
    [InlineData(130, 130)]
    [InlineData(170, 100)]
    public void A_sum_is_as_high_as_its_zone_promises_and_a_digit_larger(float width, float height)
    {
        var zone = _host.Root.Add(SmallPicture.Make("red1")).Get<ColoringZonesContainer>()!.ColoringZones[0];
        zone.ZoneExerciseText.Rect.Size = (width, height);

        Assert.Equal(new PictureZone("", 0, 0, width, height).DigitHeight, HeightOf("10\u22124"), 0.5f);
        Assert.Equal(72, HeightOf("8"), 0.5f);

        float HeightOf(string value)
        {
            zone.ZoneExerciseText.Text = value;
            zone.FitValue();
            return zone.ZoneExerciseText.FontSize * 0.72f;
        }
    }

    [Theory]
    [InlineData("#80808000", true)]
    [InlineData("#ffffff", true)]
    [InlineData("#7f8080", false)]
    [InlineData("#80807f", false)]
    public void A_range_of_colors_has_its_limits_and_any_alpha(string color, bool isInRange) =>
        Assert.Equal(isInRange, Color.Parse(color).IsColorInRange(new ColorRange(Color.Parse("#808080"), Color.White)));

    [Fact]
    public void Colors_are_alike_in_spite_of_rounding()
    {
        var color = new Color(0.3f, 0.6f, 0.9f, 0.5f);
        Assert.True(color.Approximately(color * 3 * (1 / 3f)));
        Assert.False(color.Approximately(color.WithAlpha(0.504f)));
    }
}
