namespace Movra.Online;

/// <summary>With which score players begin a season, and how low they can fall.</summary>
public interface ISeasonBasicEconomyInfo_core
{
    int GetMinEloScore();
    int GetStartEloScore();
    int GetMinEloScoreToBeDecayed();
}
