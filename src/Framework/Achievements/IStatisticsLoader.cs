namespace Movra.Managers;

/// <summary>Knows which statistics a game counts.</summary>
public interface IStatisticsLoader
{
    List<StatisticStruct> GetStatisticStructs();
}
