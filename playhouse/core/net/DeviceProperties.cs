namespace Playhouse.Core;

/// <summary>What services are told about this device.</summary>
public static class DeviceProperties
{
    private static readonly PerRun<string?> _deviceCountry = new(() => new CountryName().GetCountryName());

    /// <summary>Made by chance, and the same for as long as the game is installed.</summary>
    public static string DeviceId
    {
        get
        {
            if (UserPreferences.DeviceId == "")
                UserPreferences.DeviceId = GetDeviceId();
            return UserPreferences.DeviceId;
        }
    }

    /// <summary>Its English name; null when the system tells none.</summary>
    public static string? DeviceCountry
    {
        get => _deviceCountry.Value;
        set => _deviceCountry.Value = value;
    }

    /// <summary>Advertisers know a device by it. This game has no business with them: it is empty.</summary>
    public static string IDFA => "";

    /// <inheritdoc cref="IDFA"/>
    public static string IDFV => "";

    /// <summary>Asks the system anew.</summary>
    public static void Load() => DeviceCountry = new CountryName().GetCountryName();

    public static string GetDeviceId() => Chance.UniqueId();
}
