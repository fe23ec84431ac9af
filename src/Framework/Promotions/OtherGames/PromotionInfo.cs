namespace Movra.Managers;

public enum CrossPromoType { Regular = 0, Sale = 1, New = 2, Soon = 3 }

/// <summary>Where a list of games comes from.</summary>
public enum CrossPromotionDataSource { NOT_SET = 0, LOCAL = 1, REMOTE = 2 }

/// <summary>Another game of the maker.</summary>
public sealed class PromotionInfo
{
    public string GameTitle { get; set; } = "";
    public string Price { get; set; } = "";
    public string Rating { get; set; } = "";
    public bool OnSale { get; set; }

    /// <summary>The address of a picture, or the name of one that ships with the game; like <see cref="IconURL"/>.</summary>
    public string MainImageURL { get; set; } = "";
    public string IconURL { get; set; } = "";
    public string PromoURL { get; set; } = "";

    /// <summary>Whether the link leads to a store.</summary>
    public bool IsStoreURL { get; set; }
    public string GameDescription { get; set; } = "";
    public CrossPromoType CrossPromoType { get; set; }

    public static string GetLocalizationKeyForCrossPromoType(CrossPromoType type) => type switch
    {
        CrossPromoType.Sale => "LKey_Core_PushSaleTitle",
        CrossPromoType.New => "LKey_Core_New",
        CrossPromoType.Soon => "LKey_Core_Soon",
        _ => "",
    };
}

public sealed class PromotionInfoList
{
    public List<PromotionInfo> PromotionsList { get; set; } = [];
}
