/*
 * Holds one user's vote, filed by user id in DecisionData_core.
 */
namespace Movra.Online;

public class DecisionVote_core
{
    public DecisionVoteType voteType;
    public PlayerDecisionCustomData_core? customData;
}
