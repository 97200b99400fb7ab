/*
 * Gives every capability a bit of its own, so that one value can hold several and
 * CapabilitiesProcessor can test them singly with HasFlag. A new member needs the next free bit,
 * since a zero would match any value.
 */
namespace Playhouse.Core;

/// <summary>What an iOS app may declare that it uses.</summary>
[Flags]
public enum CapabilityType
{
    AccessWiFiInformation = 1 << 0,
    AppGroups = 1 << 1,
    ApplePay = 1 << 2,
    AssociatedDomains = 1 << 3,
    BackgroundModes = 1 << 4,
    DataProtection = 1 << 5,
    GameCenter = 1 << 6,
    HealthKit = 1 << 7,
    HomeKit = 1 << 8,
    ICloud = 1 << 9,
    InAppPurchase = 1 << 10,
    InterAppAudio = 1 << 11,
    KeychainSharing = 1 << 12,
    Maps = 1 << 13,
    PersonalVPN = 1 << 14,
    PushNotifications = 1 << 15,
    SignInWithApple = 1 << 16,
    Siri = 1 << 17,
    Wallet = 1 << 18,
    WirelessAccessoryConfiguration = 1 << 19,
}
